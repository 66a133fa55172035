import { CreditWidget } from './CreditWidget';

export const Both = () => (
  <CreditWidget
    adCreditInfo={{ amount: 2500, isExpiring: true, isLowCredits: true }}
    crestCreditInfo={{ amount: 20, isLowCredits: true }}
  />
);
export const AdCreditsAlone = () => <CreditWidget adCreditInfo={{ amount: 2500 }} />;
