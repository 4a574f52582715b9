/** The host's analytics module reads the element id off the pressed view, in a browser off its data. */
export const clickProps = (elementId?: string): object | undefined =>
  elementId === undefined
    ? undefined
    : { sensorsdataparams: { $element_id: elementId }, dataSet: { elementId } };
