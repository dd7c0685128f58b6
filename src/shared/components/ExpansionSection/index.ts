export { ExpansionSection } from './ExpansionSection';
export { iconColor, styles } from './styles';
