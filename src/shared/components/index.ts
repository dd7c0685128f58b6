export { AdditionalBoats } from './boats/AdditionalBoats';
export { BackButton } from './buttons/BackButton';
export { BoatMonthlyPayment } from './boats/BoatMonthlyPayment';
export { BottomTabOverlay } from './sheets/BottomTabOverlay';
export { BottomTabSheet } from './sheets/BottomTabSheet';
export { BottomToast } from './messages/BottomToast';
export { Button } from './buttons/Button';
export { CodeInput } from './inputs/CodeInput';
export { ErrorButton } from './messages/ErrorButton';
export { ErrorModal } from './messages/ErrorModal';
export { ErrorResilientImage as ErrorResiliantImage } from './pictures/ErrorResilientImage';
export { Errors } from './messages/Errors';
export { Expansion } from './layout/Expansion';
export { FilterButton } from './buttons/FilterButton';
export { ControlledFloatingLabelInput } from './inputs/ControlledFloatingLabelInput';
export { FloatingLabelInput } from './inputs/FloatingLabelInput';
export { FooterButtonBar } from './buttons/FooterButtonBar';
export { Header } from './layout/Header';
export { Icon } from './icons/Icon';
export { InlineToggleLink } from './texts/InlineToggleLink';
export { Input } from './inputs/Input';
export { JustifiedListItem } from './layout/JustifiedListItem';
export { LabeledRadioBox } from './inputs/LabeledRadioBox';
export { LabeledToggle } from './inputs/LabeledToggle';
export { Loading } from './messages/Loading';
export { MaskedSpotlight } from './layout/MaskedSpotlight';
export { Modal } from './sheets/Modal';
export { PlaceholderImage } from './pictures/PlaceholderImage';
export { Popup } from './sheets/Popup';
export { PressableImage } from './pictures/PressableImage';
export { PriceDrop } from './boats/PriceDrop';
export { PriceDropNew } from './boats/PriceDropNew';
export {
  ControlledBooleanQuestion,
  ControlledFreeTextQuestion,
  ControlledSingleChoiceQuestion,
} from './questions/questions';
export { QuestionOption } from './questions/QuestionOption';
export { SecondaryButton } from './buttons/SecondaryButton';
export { Slideshow } from './pictures/Slideshow';
export { StatusMessage } from './messages/StatusMessage';
export { TapButton } from './buttons/TapButton';
export { ThemedIcon } from './icons/ThemedIcon';
export { Title } from './texts/Title';
export { Typography } from './texts/Typography';
export { UnderlinedLink } from './texts/UnderlinedLink';
export { VerticalImageGallery } from './pictures/VerticalImageGallery';
export { WrappedShimmerPlaceholder as SkeletonLoader } from './layout/WrappedShimmerPlaceholder';
export { PageWrapper as Wrapper } from './layout/PageWrapper';
