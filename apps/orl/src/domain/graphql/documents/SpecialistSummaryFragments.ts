/** What the dashboard and the inventory both ask of the specialist package. */
export const SpecialistSummaryFragments = {
  GET_SUMMARY_SPECIALIST: `
    fragment Summary on SummarySpecialist {
      errors
      config { listingNumber productGroup { code description } }
    }
  `,
  GET_SUMMARY_DETAIL_SPECIALIST: `
    fragment SpecialistDetail on SummarySpecialistDetail {
      id
      numberOfListing
      status { code label }
      type { code description label id }
      building { id text { en_GB } }
      locationLevel2 { id text { en_GB } }
      startDate
      expiryDate
      config { listingNumber productGroup { id code label } }
    }
  `,
};
