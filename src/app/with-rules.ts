import { Common5 } from '../core/common5';
import { after, bundles, stage } from '../engine';
import type { Target } from '../engine/event-bus';
import { guard } from '../engine/guard';
import type * as rules from '../rules';

// The first scene plays without the rules. Screens import them; src/app, which is there from the
// start, goes through these two functions. Calls run in the order in which they were made.

type Rules = typeof rules;
export type RuleCall = (rules: Rules) => void;

const RETRY_SECONDS = 3;

const waiting: { call: RuleCall; owner: Target | undefined }[] = [];

/** Calls at once if the rules are there, else when they come, unless the owner is gone by then. */
export function whenRulesCome(call: RuleCall, owner?: Target): void {
  waiting.push({ call, owner });
  runWaiting();
}

/** The same for what is urgent: fetches the rules, however often it takes. */
export function withRules(call: RuleCall): void {
  whenRulesCome(call);
  fetchRules();
}

function fetchRules(): void {
  Common5.loadAllJson((error) => error && after(RETRY_SECONDS, fetchRules));
}

function runWaiting(): void {
  const loaded = bundles.get('resources')?.tables as Rules | undefined;
  if (!loaded) {
    stage.frameEnds.add(runWaiting);
    return;
  }
  stage.frameEnds.delete(runWaiting);
  for (const { call, owner } of waiting.splice(0)) {
    if (!owner?.destroyed) guard(call, undefined, loaded);
  }
}
