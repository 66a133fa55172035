import { permissions } from '@platform/permissions';

// Whether other companies may learn what the agent does here. Only iOS asks; elsewhere it is "unavailable".

export const requestTrackingPermission = () => permissions.request('tracking');
export const getTrackingStatus = () => permissions.check('tracking');
