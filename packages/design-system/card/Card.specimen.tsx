/*
 * Shows one card with each of its parts filled: in the default look, in the secondary variant and
 * in the elevated type. The three specimens differ in nothing but the props that Sample hands on
 * to Card, so a change in Sample shows in all of them.
 */
import { Badge } from '@tessel/badge';
import { Button } from '@tessel/button';
import { Card, type CardProps } from './Card';

const texts = {
  badge: 'Beta',
  title: 'Write the description with AI',
  body: 'From the details that you have filled in, in your own tone of voice.',
  button: 'Generate',
};

const Sample = (props: CardProps) => (
  <Card {...props}>
    <Card.Header>
      <Badge color="teal">
        <Badge.Text>{texts.badge}</Badge.Text>
      </Badge>
    </Card.Header>
    <Card.Title>{texts.title}</Card.Title>
    <Card.Body>
      <Card.Text>{texts.body}</Card.Text>
    </Card.Body>
    <Card.Footer>
      <Button small type="secondary" onPress={() => undefined}>
        <Button.Text>{texts.button}</Button.Text>
      </Button>
    </Card.Footer>
  </Card>
);

export const Primary = () => <Sample />;
export const Secondary = () => <Sample variant="secondary" />;
export const Elevated = () => <Sample type="elevated" />;
