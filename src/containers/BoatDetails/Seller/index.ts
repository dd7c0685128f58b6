export { BrokerDealerSection } from './BrokerDealerSection';
