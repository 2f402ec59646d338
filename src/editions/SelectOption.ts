export interface SelectOption {
  label: string;
  id: string;
}

export const options = (labels: readonly string[]): SelectOption[] => labels.map((label) => ({ label, id: label }));
