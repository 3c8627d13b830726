export const VehicleFeatureList = {
  feature: {
    childSeat: 'Child seat',
    phoneHolder: 'Phone holder',
    helmet: 'Helmet',
    aiModule: 'AI module',
    cableLock: 'Cable lock',
  },
  title: 'Features ({count})',
};
