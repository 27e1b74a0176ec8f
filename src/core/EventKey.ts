/** Names of events that screens of one feature share. */
export const EventKey = Object.freeze({
  Top50Video: Object.freeze({ Data: 'Top50Video_data' }),
});
