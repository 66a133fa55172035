/** Who is signed in, and what they may do. */
export const USER_QUERY = `
  query {
    viewer {
      id
      wendleUserName
      email
      avatar
      emailVerified
      createdDate
      spotQlxId
      organisationId
      isToggledLCv3
      firstName { en_GB }
      lastName { en_GB }
      fullName { en_GB }
      roleCodes { code label }
      organisation { id isAgency isBranch name { en_GB } }
      permissions {
        accessCustomerApp
        isAgent
        isAdministrator
        listing {
          canCreateListing
          canBulkDelete
          canBulkOffline
          canBulkReactive
          canBulkPublish
          canBulkUpgrade
          canBulkReAdvertise
          canBulkExtend
        }
      }
      capabilityPermission { canAccessKelpio kelpioLatestExpiryDate }
      capability { isDeskoraUser }
      featureToggle {
        isListingV3FlowOpted
        isListingCreationV3App
        isListingManagementV3AppEnabled
        isCreditFlattening
        isSunsetListingCreationV2AppEnabled
        isLcv2ProjectPhotosAppOrlEnabled
        isUnifiedAdProductAppEnabled
        isNkvPackageAppEnabled
        isLcv3AutoFillWithAiV2Enabled
        isAgentListingReportAppEnabled
        isAgentKelpioEnabled
        isMarketAnalyticsAppEnabled
        isUnifiedRVXAppEnabled
        isUnifiedLpiBuyerSearchEnabled
        isUnifiedLpiAdProductsMappingAppEnabled
      }
    }
  }
`;
