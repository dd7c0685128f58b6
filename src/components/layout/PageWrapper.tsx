import type { ViewProps } from 'react-native';

import { legacyColors } from '@/theme';

import { Wrapper } from './Wrapper';

/** The grey page behind an older screen's content. */
export const PageWrapper = (view: ViewProps) => (
  <Wrapper {...view} backgroundColor={legacyColors.main} />
);
