export const MAPLE = '#ea6238';
export const GINKGO = '#f7c53a';
export const MARBLE = '#fbf1dc';
export const LACQUER = '#cc4234';
