/*
 * Asks in one request for the inventory, the viewer's account manager, the subscription and, if
 * wanted, the re-advertising usage and the specialist summaries. The specialist fragments are
 * placed as text ahead of the query, because a spread such as ...Summary resolves only if its
 * definition is in the same document. Both skip flags are non-null and have no default, so a
 * caller has to pass each of them. A flag set to true leaves its fields out of the reply, and
 * readers must expect them to be absent.
 */
import { SpecialistSummaryFragments } from './SpecialistSummaryFragments';

/**
 * Shared by provisioned and available, so that both come back in one shape; conversion spells out
 * its own selection, without isCarryOver.
 */
const breakdown = '{ expiryDate isCarryOver total summaryType { code description } }';
const phone = '{ number phoneCodeReference { label } }';

/** The agent's package, what it holds, and who looks after it. */
export const inventory = `
  ${SpecialistSummaryFragments.GET_SUMMARY_SPECIALIST}
  ${SpecialistSummaryFragments.GET_SUMMARY_DETAIL_SPECIALIST}
  query inventory(
    $isActive: Boolean
    $inventoryVersion: Int
    $subscriptionVersion: Int
    $skipSpecialist: Boolean!
    $skipReadvertise: Boolean!
  ) {
    inventory(isActive: $isActive, version: $inventoryVersion) {
      user { id }
      organisation { isAgency isBranch }
      expiryDate
      provisionedBy {
        conversion {
          type
          fromType
          brand
          statuses { provisioned }
          statusBreakdown {
            provisioned { expiryDate total summaryType { code description } }
          }
        }
        type { id code description }
        provisioned {
          listingProduct { id code description }
          statusBreakdown { provisioned ${breakdown} available ${breakdown} }
          type
          duration
          expiryDate
          statuses { used provisioned available }
          nextQuaterAllocation {
            startDate
            expiryDate
            statuses { used provisioned available }
          }
        }
      }
    }
    viewer {
      id
      email
      accountManager {
        avatar
        displayName
        contact { primaryPhone ${phone} didPhone ${phone} }
        email
      }
    }
    subscription(version: $subscriptionVersion) { name endDate isNewPackage }
    reAdvertiseCreditUsage @skip(if: $skipReadvertise) { totalOwnCost }
    summarySpecialist @skip(if: $skipSpecialist) { ...Summary }
    summaryDetailSpecialist @skip(if: $skipSpecialist) { data { ...SpecialistDetail } }
  }
`;
