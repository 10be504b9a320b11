/** What a step's screen closes with. Without anything, the customer went back. */
export type StepResult = 'saved' | 'movedOn';
