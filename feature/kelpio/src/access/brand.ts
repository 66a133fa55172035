import { BuildProfile } from '@core/env';
import { KelpioBrand } from '@core/services/agent-insights/KelpioTrendingProjectsApi';

/** Of this build, as the service names it. */
export const brand = BuildProfile.select({ orlenta: KelpioBrand.Orl, default: KelpioBrand.Vd });
