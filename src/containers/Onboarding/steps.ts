/*
 * Holds the onboarding questions as data. Order and length of the array drive the rest:
 * useOnboarding indexes into it, the header counts it, and going on from its last entry completes
 * the onboarding.
 */
import type { OnboardingAnswers } from '@/store/slices/app';

/**
 * The text of an option is also the stored answer, the React key and part of the testID. Options
 * must therefore differ within a step, and after a rewording an answer stored earlier no longer
 * matches its button.
 */
export interface OnboardingStep {
  /** The answer that this step asks for. */
  sectionKey: Exclude<keyof OnboardingAnswers, 'isCompleted'>;
  section: string;
  title: string;
  subtitle: string;
  /** None where the user types the answer. */
  options: readonly string[];
}

/** In the order in which they are asked. */
export const ONBOARDING_STEPS = [
  {
    sectionKey: 'boatOwnership',
    section: 'Boat Ownership',
    title: 'Do you currently own a boat?',
    subtitle:
      "Whether you're a first-time buyer or experienced owner, we'll customize the experience for you.",
    options: ['Yes', 'No'],
  },
  {
    sectionKey: 'boatingRegion',
    section: 'Boating Region',
    title: 'What is your primary boating region?',
    subtitle: 'Help us provide you with relevant listings and local insights.',
    options: [],
  },
  {
    sectionKey: 'purchaseTimeframe',
    section: 'Purchase Timeframe',
    title: 'When do you plan to purchase your boat?',
    subtitle: 'Let us guide you with the best offers and timing for your purchase.',
    options: ['Within 3 months', '3-6 months', "I'm just browsing"],
  },
  {
    sectionKey: 'boatFinancing',
    section: 'Boat Financing',
    title: 'Are you interested in financing?',
    subtitle: 'Unlock options that can make owning a boat more affordable.',
    options: ['Yes', 'No', 'Maybe'],
  },
] as const satisfies readonly OnboardingStep[];
