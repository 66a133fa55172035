import { readingSetterOf, setterOf } from './state/setterOf';

export const SetListerNameUseCase = setterOf('name', 'updateListerName');
export const SetListerMobileUseCase = setterOf('mobile', 'updateListerMobile');
export const SetListerPhoneUseCase = setterOf('phone', 'updateListerPhone');
export const SetListerLineIdUseCase = setterOf('lineId', 'updateListerLineId');
export const SetListerLicenseUseCase = setterOf('license', 'updateListerLicense');

/** The agent enters one address a line. */
const formatEmail = (lines?: string | null) => (lines ? lines.split('\n').join(',') : null);
export const SetListerEmailUseCase = readingSetterOf('email', 'updateListerEmail', formatEmail);
