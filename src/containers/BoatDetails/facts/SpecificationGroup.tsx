/*
 * Renders one section of details as its sub-sections, each an optional header above lines of
 * "title: value". A value that is a list goes into the same text, each piece on a new line:
 * "Battery" with "12 V" reads "Battery: 12 V", while a piece with only a label shows just that.
 */
import { View } from 'react-native';

import { snakeCase } from '@/shared/lib/snakeCase';
import type { DetailSection } from '@/utils/boats/types';

import { SpecHeader, SpecText } from './specTexts';

interface Equipment {
  label?: string;
  value?: string;
}

/** Equipment comes as a list, of which some pieces are described and others only named. */
const valueText = (value: unknown) =>
  Array.isArray(value)
    ? value
        .map((piece: Equipment) => `\n${[piece.label, piece.value].filter(Boolean).join(': ')}`)
        .join('')
    : ` ${value ?? ''}`;

/**
 * The index in the key keeps sub-sections with the same header apart.
 */
export const SpecificationGroup = ({ group }: { group: DetailSection }) =>
  group.subSections?.map(({ header, data }, index) => (
    <View key={`${header}_${index}`}>
      {!!header && <SpecHeader>{header}</SpecHeader>}
      {data?.map(({ title, value }) => (
        <SpecText key={title} testID={`${snakeCase(title)}_text`}>
          {`${title}:${valueText(value)}`}
        </SpecText>
      ))}
    </View>
  ));
