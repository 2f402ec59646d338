/** The rows of a list below their heading, or nothing where there are none. */
export const section = <Row>(title: string, rows: readonly Row[], count?: number) => (rows.length > 0 ? [{ _id: title, title, count }, ...rows] : []);
