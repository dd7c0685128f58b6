export { AdditionalBoats } from './AdditionalBoats';
export { BackButton } from './BackButton';
export { BoatMonthlyPayment } from './BoatMonthlyPayment';
export { BottomTabOverlay } from './BottomTabOverlay';
export { BottomTabSheet } from './BottomTabSheet';
export { BottomToast } from './BottomToast';
export { Button } from './Button';
export { CodeInput } from './CodeInput';
export { ErrorButton } from './ErrorButton';
export { ErrorModal } from './ErrorModal';
export { ErrorResilientImage as ErrorResiliantImage } from './ErrorResilientImage';
export { Errors } from './Errors';
export { Expansion } from './Expansion';
export { FilterButton } from './FilterButton';
export { ControlledFloatingLabelInput, FloatingLabelInput } from './FloatingLabelInput';
export { FooterButtonBar } from './FooterButtonBar';
export { Header } from './Header';
export { Icon } from './Icon';
export { InlineToggleLink } from './InlineToggleLink';
export { Input } from './Input';
export { JustifiedListItem } from './JustifiedListItem';
export { LabeledRadioBox } from './LabeledRadioBox';
export { LabeledToggle } from './LabeledToggle';
export { Loading } from './Loading';
export { MaskedSpotlight } from './MaskedSpotlight';
export { Modal } from './Modal';
export { PlaceholderImage } from './PlaceholderImage';
export { Popup } from './Popup';
export { PressableImage } from './PressableImage';
export { PriceDrop, PriceDropNew } from './PriceDrop';
export {
  ControlledBooleanQuestion,
  ControlledFreeTextQuestion,
  ControlledSingleChoiceQuestion,
  QuestionOption,
} from './Question';
export { SecondaryButton } from './SecondaryButton';
export { Slideshow } from './Slideshow';
export { StatusMessage } from './StatusMessage';
export { TapButton } from './TapButton';
export { ThemedIcon } from './ThemedIcon';
export { Title } from './Title';
export { Typography } from './Typography';
export { UnderlinedLink } from './UnderlinedLink';
export { VerticalImageGallery } from './VerticalImageGallery';
export { WrappedShimmerPlaceholder as SkeletonLoader } from './WrappedShimmerPlaceholder';
export { Wrapper } from './Wrapper';
