/*
 * Checks how normalizePartyDecision fills in ids, counts, labels and the display, with and without
 * relatives among the items.
 */
import { describe, expect, it } from 'vitest';
import type { PartyItem } from '../records/field-candidate.ts';
import { normalizePartyDecision } from './party-decision.ts';

describe('normalizePartyDecision', () => {
  it('shows a party without her relatives', () => {
    // The given display names both people, but a patient beside a spouse is a mix, so it must be
    // rebuilt from the patient alone.
    const decision = normalizePartyDecision({
      primaryDisplay: 'Anita Rao and Ravi Rao',
      items: [party('', 'patient'), party('Anita Rao', 'patient'), party('Ravi Rao', 'spouse')],
    });
    expect(decision).toMatchObject({
      status: 'accepted',
      primaryDisplay: 'Anita Rao',
      label: 'People / Parties',
      reason: 'multiple_parties_detected',
      candidateCount: 2,
      items: [{ id: 'party_2' }, { id: 'party_3' }],
      secondaryItems: [{ value: 'Ravi Rao' }],
    });
  });

  it('keeps the display of a couple, and finds nobody in nothing', () => {
    // Both roles are secondary, so there is no mix and the given display has to survive; nothing
    // could be rebuilt from primary items.
    const items = [party('Ann Lee', 'spouse'), party('Bob Ray', 'spouse')];
    expect(normalizePartyDecision({ primaryDisplay: 'Ann & Bob', items }).primaryDisplay).toBe('Ann & Bob');
    expect(normalizePartyDecision(null)).toMatchObject({
      status: 'missing',
      primaryDisplay: null,
      label: 'Person / Party',
      reason: 'parties_not_detected',
      confidence: 0,
    });
  });
});

/**
 * Id and label are left empty so that the defaults show in the result.
 */
function party(name: string, role: string): PartyItem {
  return { id: '', label: '', role, name, value: name, confidence: 0.8, source: 'party_signal' };
}
