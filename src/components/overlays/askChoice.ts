import { showDialog } from './index';

/** A question that has to be answered: `await askChoice({ title: 'Delete it?' }, ['No', false], ['Yes', true])`. */
export function askChoice<Choice>(
  question: Pick<Parameters<typeof showDialog>[0], 'picture' | 'title' | 'message'>,
  ...choices: [text: string, choice: Choice][]
): Promise<Choice> {
  return new Promise((resolve) => {
    const buttons = choices.map(([text, choice]) => ({ text, onPress: () => resolve(choice) }));
    showDialog({ ...question, buttons, mustAnswer: true });
  });
}
