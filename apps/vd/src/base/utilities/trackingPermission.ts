import { permissions } from '@platform/permissions';

// Whether other companies may learn what the agent does here. None may, so that no phone asks for it.

export const requestTrackingPermission = () => permissions.request('tracking');
export const getTrackingStatus = () => permissions.check('tracking');
