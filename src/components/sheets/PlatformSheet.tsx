import { TrueSheet } from '@lodev09/react-native-true-sheet';
import { useImperativeHandle, useRef, useState } from 'react';

import { useBackKey } from '@/platform/backKey';
import { legacyColors } from '@/theme';

import { SHEET_RADIUS, type PlatformSheetProps } from './bottomTabSheetTypes';

export const PlatformSheet = ({
  ref,
  title,
  maxHeight,
  scrollView,
  footer,
  onClosed,
  children,
}: PlatformSheetProps) => {
  const sheet = useRef<TrueSheet>(null);
  const [isAtRest, setIsAtRest] = useState(false);
  const [isOpen, setIsOpen] = useState(false);

  // Fails when the owner has taken the sheet away already.
  const dismiss = () => void sheet.current?.dismiss().catch(() => {});
  useImperativeHandle(
    ref,
    () => ({
      present: () => {
        setIsOpen(true);
        void sheet.current?.present();
      },
      dismiss,
    }),
    [],
  );

  // The native sheet handles the back key only when not animating, and never inside a modal.
  useBackKey(() => {
    dismiss();
    return true;
  }, isOpen);

  return (
    <TrueSheet
      ref={sheet}
      detents={['auto']}
      maxContentHeight={maxHeight}
      insetAdjustment="never"
      scrollableRef={scrollView}
      scrollableOptions={{ contentInsetAdjustment: 'footer' }}
      footer={footer}
      footerOptions={{ position: 'absolute' }}
      accessibilityOptions={{ paneTitle: title }}
      grabber={false}
      draggable={false}
      // A tap beside a sheet that is still moving would close it by accident.
      dismissible={isAtRest}
      cornerRadius={SHEET_RADIUS}
      backgroundColor={legacyColors.card}
      elevation={10}
      onDidPresent={() => {
        setIsAtRest(true);
      }}
      onWillDismiss={() => {
        setIsOpen(false);
        setIsAtRest(false);
      }}
      onDidDismiss={onClosed}
    >
      {children}
    </TrueSheet>
  );
};
