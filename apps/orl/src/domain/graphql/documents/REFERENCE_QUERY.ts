/** The codes of some kinds, with what they stand for. */
export const REFERENCE_QUERY = `
  query referenceQuery($names: [String!]) {
    referenceTypes(names: $names) {
      name
      values {
        code
        description
        parent { code description }
        children { code description }
        remark
      }
    }
  }
`;
