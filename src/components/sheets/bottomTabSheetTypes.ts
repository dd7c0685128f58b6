import type { ComponentRef, PropsWithChildren, ReactElement, Ref, RefObject } from 'react';
import type { ScrollView } from 'react-native';

export interface BottomTabSheetRef {
  present: () => void;
  dismiss: () => void;
}

/** A modal sheet from below, as high as its content, that a press beside it closes. */
export interface PlatformSheetProps extends PropsWithChildren {
  ref: Ref<BottomTabSheetRef>;
  /** Announced by screen readers when the sheet opens. */
  title?: string;
  maxHeight?: number;
  /** The view inside that scrolls a content that is too high. */
  scrollView: RefObject<ComponentRef<typeof ScrollView> | null>;
  /** Stays in sight below the content, and above the keyboard. */
  footer?: ReactElement;
  onClosed: () => void;
}

export const SHEET_RADIUS = 16;
