export {
  WrappedShimmerPlaceholder,
  type WrappedShimmerPlaceholderProps,
} from './WrappedShimmerPlaceholder';
