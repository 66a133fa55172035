const balances = '{ expiryDate isCarryOver total }';

/** The agent's package, its credits, and those that planned renewals of listings will take. */
export const contractQuery = `
  query contractQuery(
    $inventoryVersion: Int
    $subscriptionVersion: Int
    $isActive: Boolean
    $skipReadvertise: Boolean!
  ) {
    subscription(version: $subscriptionVersion) {
      qlxId
      name
      region
      startDate
      endDate
      isNewPackage
    }
    inventory(version: $inventoryVersion, isActive: $isActive) {
      provisionedBy {
        type { id label }
        provisioned {
          statusBreakdown { provisioned ${balances} available ${balances} }
          type
          duration
          expiryDate
          statuses { available }
        }
      }
    }
    reAdvertiseCreditUsage @skip(if: $skipReadvertise) { totalOwnCost }
  }
`;
