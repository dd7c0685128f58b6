/*
 * Lets the content of a sheet decide on the header and footer that the sheet draws around it. Two
 * effects pass the props to setters found in context, and the sheet keeps what it receives in its
 * state. When a prop changes, the effect that uses it sends its whole configuration again.
 */
import { useEffect, useMemo, type PropsWithChildren } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';

import { spacing } from '@/theme';

import { BottomTabFooter, type BottomTabFooterProps } from './BottomTabFooter';
import { useBottomSheetFooter, useBottomSheetHeader } from './sheetContexts';

interface BottomTabOverlayProps extends PropsWithChildren<BottomTabFooterProps> {
  headerTitle?: string;
  headerTitleButton?: string;
  onPressHeaderAction?: () => void;
  headerStyle?: ViewProps['style'];
  isBottomTabFooterVisible?: boolean;
}

/** The content of a sheet, which sets the sheet's header and footer and draws only its children. */
export const BottomTabOverlay = ({
  headerTitle,
  headerTitleButton,
  onPressHeaderAction,
  headerStyle,
  isBottomTabFooterVisible = true,
  onPressCancel,
  onPressApply,
  count,
  applyButtonTitle,
  isApplying,
  children,
}: BottomTabOverlayProps) => {
  const { setHeaderConfig } = useBottomSheetHeader();
  const { setFooterContent } = useBottomSheetFooter();
  // Keeps one object until headerStyle changes; a new one on each render would make the effect
  // below send the header every time.
  const style = useMemo(() => StyleSheet.flatten([styles.header, headerStyle]), [headerStyle]);

  useEffect(() => {
    setHeaderConfig({
      title: headerTitle,
      buttonTitle: headerTitleButton,
      onAction: onPressHeaderAction,
      style,
      titleStyle: styles.title,
    });
  }, [setHeaderConfig, headerTitle, headerTitleButton, onPressHeaderAction, style]);

  // The footer travels as a finished element, so each of its props must be a dependency. Without
  // count, for example, the sheet would go on showing the old number.
  useEffect(() => {
    // With null the sheet also drops the footer's frame and moves the bottom inset to the content.
    setFooterContent(
      isBottomTabFooterVisible ? (
        <BottomTabFooter
          onPressCancel={onPressCancel}
          onPressApply={onPressApply}
          count={count}
          applyButtonTitle={applyButtonTitle}
          isApplying={isApplying}
        />
      ) : null,
    );
  }, [
    setFooterContent,
    isBottomTabFooterVisible,
    onPressCancel,
    onPressApply,
    count,
    applyButtonTitle,
    isApplying,
  ]);

  return children;
};

const styles = StyleSheet.create({
  header: { paddingHorizontal: spacing.md, paddingTop: spacing.sm },
  title: { paddingRight: spacing.sm },
});
