export { ThemeTestScreen as default } from '@/containers/ThemeTestScreen';
