import { StyleSheet, View } from 'react-native';

import type { ImageRecognitionState } from '../state/types';
import { ModalState } from './modalState';
import {
  ImagePreview,
  ModalBodyErrorNotRecognized,
  ModalBodyErrorSomethingWentWrong,
  ModalBodyLoading,
  ModalBodyRedirect,
} from '.';

interface Props {
  state: ImageRecognitionState;
  currentState: ModalState;
  completeImageRecognition: () => void;
}

const Content = ({ state, currentState, completeImageRecognition }: Props) => {
  switch (currentState) {
    case ModalState.INITIAL:
      return null;
    case ModalState.ASSET_LOADED:
      return <ImagePreview uri={state.asset?.uri} />;
    // One body for both, so that it plays its ending when the match arrives.
    case ModalState.LOADING:
    case ModalState.SUCCESS:
      return (
        <ModalBodyLoading
          isMatched={currentState === ModalState.SUCCESS}
          onAnimationComplete={completeImageRecognition}
        />
      );
    case ModalState.REDIRECT:
      return <ModalBodyRedirect />;
    case ModalState.NOT_RECOGNIZED:
      return <ModalBodyErrorNotRecognized />;
    case ModalState.ERROR:
      return <ModalBodyErrorSomethingWentWrong />;
  }
};

export const ModalBody = (props: Props) => (
  <View style={styles.body}>
    <Content {...props} />
  </View>
);

const styles = StyleSheet.create({
  body: { alignItems: 'center', maxHeight: 618, paddingHorizontal: 16 },
});
