import { OrlLogoFill, type TesselIcon, VdLogoOutline } from '@tessel/icons';
import type { ColorToken } from '@tessel/theme';
import { Marketplace } from '../../data/listings-wrapper/codes';

interface PortalLook {
  logo: TesselIcon;
  iconColor: ColorToken;
  titleKey: string;
}

/** How the agent knows each portal. */
export const portalLooks: Record<Marketplace, PortalLook> = {
  [Marketplace.Vd]: {
    logo: VdLogoOutline,
    iconColor: 'icon/brand/red',
    titleKey: 'platform_posting_vd_title',
  },
  [Marketplace.Orl]: {
    logo: OrlLogoFill,
    iconColor: 'icon/brand/orl',
    titleKey: 'platform_posting_orl_title',
  },
};
