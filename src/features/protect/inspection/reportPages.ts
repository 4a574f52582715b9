const page = (name: string, mark: string) => ({
  name,
  id: (element: string) => `${name}_${element}_${mark}`,
});

/** Where a report is shown, as the host's analytics name the place and what stands there. */
export const reportPages = {
  today: page('QuvoInspectionHome', '458a42'),
  past: page('QuvoReportDetail', '458a44'),
};

export type ReportPage = ReturnType<typeof page>;
