/*
 * Plays the support side of a chat. Each new message of a customer starts one timer; when it
 * fires, the number of operator messages so far picks the reply, and the first reply is drawn from
 * the present state of the site and its devices. The reply goes out through `say`, then the status
 * turns to WAITING_CUSTOMER.
 */
import type { World } from '../core/records';
import { MINUTE } from '../core/time';
import type { Site } from '../sites/sites.records';
import { OPERATOR, say, setStatus } from './chats.records';

/** Ida reads what was written, looks at the site, and answers. */
export function answerSoon(world: World, site: Site, to: string): void {
  setTimeout(() => {
    // Somebody has closed the chat meanwhile.
    if (site.chat_status === 'NO_CHAT') return;
    const { messages } = world.records.chats.get(site.id);
    // Counted over the whole history, which resolving does not empty: a chat that is started again
    // goes on with the later replies. It has to be taken before `say` adds this one.
    const count = messages.filter(({ is_operator }) => is_operator).length;
    if (count === 0) {
      world.records.activity.add(site, {
        user: OPERATOR,
        type: 'chat',
        subtype: 'operator_joined',
        description: 'Support joined the chat',
      });
    }
    // `say` keeps the old text for an id it knows, so each reply needs a new one. The third part
    // also sets it apart from the first messages of a chat, whose ids have two.
    const id = `${site.id}-${messages.length}-${world.now()}`;
    say(world, site.id, {
      id,
      user: OPERATOR,
      is_operator: true,
      text: answer(world, site, to, count),
    });
    setStatus(world, site, 'WAITING_CUSTOMER');
  }, world.records.supportReadsFor);
}

function answer(world: World, site: Site, to: string, count: number): string {
  if (count === 0) return `Hello ${to.split(' ')[0]}. ${whatIsWrong(world, site)}`;
  if (count === 1) {
    return 'Then I would like to look at it myself. Please share the site with us: People, Support teams, Tarvex.';
  }
  return 'Thank you. I look into it and write here as soon as I know more.';
}

function whatIsWrong({ records, now }: World, site: Site): string {
  // Whole minutes, and at least one: 20 seconds give 1, 90 seconds give 2.
  const since = (thing: Parameters<typeof records.timeline.conditionOf>[0]) =>
    Math.max(1, Math.round((now() - records.timeline.conditionOf(thing).since) / MINUTE));
  if (!records.timeline.conditionOf(site).isUp) {
    return `The whole site has been offline for ${since(site)} minutes. Has anybody switched something off there?`;
  }
  // Only asked when the site itself is up. The first vital device that is down is named, even if
  // others are down too.
  const device = [...records.devices.of(site.id).values()].find(
    (one) => one.importance === 'VITAL' && !records.timeline.conditionOf(one).isUp,
  );
  return device
    ? `I see that ${device.name} has been offline for ${since(device)} minutes. Has anybody touched the cabling?`
    : 'All important devices of the site answer just now. What do you see there?';
}
