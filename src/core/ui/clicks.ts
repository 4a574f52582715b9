/** The host's analytics module reads the element id off the pressed view. */
export function clickProps(elementId?: string): object | undefined {
  return elementId === undefined ? undefined : { sensorsdataparams: { $element_id: elementId } };
}

export function reportClick(_elementId?: string) {}
