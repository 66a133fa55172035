const anywhere =
  '24HR AIRC AIRCO ALRM ARCON BAL BALC BALCO BIPK BSLT CARP CCAR CCTV CHPK CITV COLO COPK CORN ' +
  'CRPK EVPK GRNV HFLO INT LAKEV ORIG RENO SEAV SEC SECG SMALM STOR TWPK UTLY';
const homes =
  'AMTH AUD AUSYS BBQP BIRM BOAL BQPV BTHTB CAB CABN CABT CBNT CBNTS CHDLR COOK GARG GMSYS HLRM ' +
  'HMLIB HMSYS IDPL IFPL INPLA JCUZ KTCHN MDKIT PENT POOLV PRPL SAUNA SWI TERC TRGN WAS WICL WTHTR';
const workplaces = 'BGEN DPOW FLRPT ITSPT ITSUP LDBAY LFLR MEET MTRM PNTRY RCPAR VCONF';

const ofHomes = `${anywhere} ${homes}`.split(' ');
const ofWorkplaces = `${anywhere} ${workplaces}`.split(' ');

/**
 * The unit features that a listing may have, by build and category, or by build and "ROOM" for a
 * single room. Without an entry it may have any.
 */
export const ALLOWED_FEATURES_MAP: Partial<Record<string, string[]>> = {
  sg_ROOM: ofHomes,
  ...Object.fromEntries(
    ['sg', 'my', 'th', 'orl'].flatMap((build) => [
      [`${build}_R`, ofHomes],
      [`${build}_C`, ofWorkplaces],
      [`${build}_I`, ofWorkplaces],
    ]),
  ),
};
