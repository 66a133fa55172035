export const announcementQuery = `
  query announcementQuery($page: Int, $limit: Int) {
    announcementList(page: $page, limit: $limit) {
      data { id title postedDate typeCode description { en_GB } }
      pagination { total nextPageToken }
    }
  }
`;
