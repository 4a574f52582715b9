/** The inspections of a day, in their order. */
export const roundWords = (['first', 'second', 'third'] as const).map((place) => ({
  name: `inspection.home.menu.${place}` as const,
  report: `inspection.home.report.${place}` as const,
  elementId: `QuvoInspectionHome_${place}Inspection_458a42`,
}));
