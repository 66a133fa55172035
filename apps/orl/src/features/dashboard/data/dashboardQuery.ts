import { SpecialistSummaryFragments } from '@orl/shell/graphql/documents/SpecialistSummaryFragments';

const phone = '{ number phoneCodeReference { label } }';

/** What the dashboard shows besides the agent's package. */
export const dashboardQuery = `
  ${SpecialistSummaryFragments.GET_SUMMARY_SPECIALIST}
  ${SpecialistSummaryFragments.GET_SUMMARY_DETAIL_SPECIALIST}
  query dashboardQuery($listerID: ID, $page: Int, $limit: Int, $names: [String!]) {
    viewer {
      id
      email
      accountManager {
        avatar
        displayName
        email
        contact { agentEmail primaryPhone ${phone} didPhone ${phone} }
      }
      permissions { dashboard { canViewDashboard } }
    }
    summarySpecialist { ...Summary }
    summaryDetailSpecialist { data { ...SpecialistDetail } }
    performanceByListings(listerId: $listerID) {
      globalOverview {
        totalListings
        totalImpressions
        totalPageViews
        totalEnquiries
        dateFrom
        dateTo
      }
    }
    announcementList(page: $page, limit: $limit) {
      data { id title postedDate typeCode description { en_GB } }
      pagination { total nextPageToken }
    }
    referenceTypes(names: $names) { name values { code description } }
  }
`;
