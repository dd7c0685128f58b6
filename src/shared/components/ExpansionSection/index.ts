export { Collapsible } from './Collapsible';
export { ExpansionSection } from './ExpansionSection';
export { iconColor, styles } from './styles';
