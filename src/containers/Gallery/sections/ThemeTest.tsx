export { ThemeSamples as default } from '@/containers/ThemeTestScreen/ThemeSamples';
