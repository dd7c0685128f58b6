export { BrokerCard } from './BrokerCard';
export { BrokerDealerSection } from './BrokerDealerSection';
export { DealerCard } from './DealerCard';
export { BrokerImageSizeVariant, DealerCardVariant } from './types';
export { useBrokerDealer } from './useBrokerDealer';
