import {
  removeBodyParam,
  resetFields,
  selectOption,
  setBodyParams,
  setNlpAppliedFields,
  setSearchTerm,
} from '@/shared/slices/search';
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

import { hasRenderableActiveBodyParams } from './bodyParamChips';

const withoutSeatingCapacity = ({ safety, ...others }: SearchBodyParams): SearchBodyParams => {
  const { seatingCapacity: _removed, ...kept } = isRecord(safety) ? safety : {};
  return Object.keys(kept).length > 0 ? { ...others, safety: kept } : others;
};

/** The words in the search field stay only while something that came from them is still set. */
const forgetSearchTerm = (): AppThunk => (dispatch, getState) => {
  const { nlpAppliedFields, bodyParams } = getState().search;
  if (nlpAppliedFields.length === 0 && !hasRenderableActiveBodyParams(bodyParams)) {
    dispatch(setSearchTerm(''));
  }
};

const removeModels = (): AppThunk => (dispatch, getState) => {
  const { queryParams, nlpAppliedFields } = getState().search;
  const makes = stripModelsFromMultiFacetedMakeModel(queryParams.multiFacetedMakeModel);
  if (!makes) {
    dispatch(removeChip(CHIP_TYPE.MAKE_MODEL));
    return;
  }
  dispatch(selectOption('multiFacetedMakeModel', makes));
  if (nlpAppliedFields.includes('model')) {
    dispatch(setNlpAppliedFields(nlpAppliedFields.filter((field) => field !== 'model')));
  }
};

/** Takes the chip's filter off the search. */
export const removeChip =
  (id: string): AppThunk =>
  (dispatch, getState) => {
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
    dispatch(forgetSearchTerm());
  };
