export { ThemeSamples as default } from '../themeTest/ThemeSamples';
