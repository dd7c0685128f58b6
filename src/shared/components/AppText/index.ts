export { AppText, AppText as Text, Body, BodySmall, Caption, H1, H2, H3 } from './AppText';
