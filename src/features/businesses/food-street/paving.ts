/** The joints between the flagstones, in lantern light. The gateway and the lanes meet in it. */
export const PAVING = '#845450';
