import { typographyScale } from './typographyScale';

export const BaseTypography = typographyScale('Poppins', 'Inter');
