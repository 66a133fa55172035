import { useContext } from 'react';
import { BrazeContext } from './BrazeContext';

export const useBraze = () => {
  const braze = useContext(BrazeContext);
  if (!braze) throw new Error('useBraze must be used within a BrazeProvider');
  return braze;
};
