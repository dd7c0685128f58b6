/*
 * Takes one chip's filter off the search by dispatching to the search slice. The id decides the
 * way: passengers and models need special handling, ids with known fields have those reset, and
 * the rest are treated as body parameters.
 */
import { removeBodyParam, resetFields, selectOption, setBodyParams } from '@/store/slices/search';
import type { AppThunk } from '@/store/types';
import { isRecord, type SearchBodyParams } from '@/utils/search/bodyParams';
import {
  BODY_PARAM_FILTER_CHIPS,
  CHIP_TYPE,
  getBodyParamKeyFromChipId,
  getChipFields,
  isRemovableChipType,
} from '@/utils/search/chipIds';
import { stripModelsFromMultiFacetedMakeModel } from '@/utils/search/makeModel';

const withoutSeatingCapacity = ({ safety, ...others }: SearchBodyParams): SearchBodyParams => {
  const { seatingCapacity: _removed, ...kept } = isRecord(safety) ? safety : {};
  // An emptied safety record is dropped, so that no empty filter group stays in the body
  // parameters.
  return Object.keys(kept).length > 0 ? { ...others, safety: kept } : others;
};

const removeModels = (): AppThunk => (dispatch, getState) => {
  const { multiFacetedMakeModel } = getState().search.queryParams;
  const makes = stripModelsFromMultiFacetedMakeModel(multiFacetedMakeModel);
  // Makes that remain are kept as the new choice. If none do, the whole make and model filter is
  // removed; that call takes another branch of removeChip, so the two do not loop.
  if (makes) dispatch(selectOption('multiFacetedMakeModel', makes));
  else dispatch(removeChip(CHIP_TYPE.MAKE_MODEL));
};

/** Takes the chip's filter off the search. */
export const removeChip =
  (id: string): AppThunk =>
  (dispatch, getState) => {
    // Chips that are always shown, such as condition, stop here and leave the search untouched.
    if (!isRemovableChipType(id)) return;
    if (id === BODY_PARAM_FILTER_CHIPS.PASSENGER_CAPACITY) {
      dispatch(setBodyParams(withoutSeatingCapacity(getState().search.bodyParams)));
      return;
    }
    if (id === CHIP_TYPE.MODEL) {
      dispatch(removeModels());
      return;
    }
    const fields = getChipFields(id);
    if (fields) dispatch(resetFields(fields));
    else dispatch(removeBodyParam(getBodyParamKeyFromChipId(id)));
  };
