import { BadgeSmall } from '@tessel/badge';
import { Icons } from '@vd/base/constants/Icons';
import { ItemMenu } from '@vd/kit/ItemMenu';

const texts = { free: 'Free' };

export const Rows = () => (
  <>
    <ItemMenu title="Account" iconName={Icons.Human} showNextIndicator />
    <ItemMenu
      title="Language"
      iconName={Icons.Setting}
      subDescription="English"
      showNextIndicator
    />
    <ItemMenu title="Rewards" iconName={Icons.Star} tag="New" showTag showNextIndicator />
    <ItemMenu
      title="Training for agents who begin and for those who have long been at it"
      iconName={Icons.Training}
      tag={
        <BadgeSmall color="green">
          <BadgeSmall.Text>{texts.free}</BadgeSmall.Text>
        </BadgeSmall>
      }
      showTag
      showNextIndicator
    />
    <ItemMenu title="Messages" iconName={Icons.Sms} showPointIcon />
    <ItemMenu
      title="Wallet"
      iconName={Icons.AdCredits}
      subDescription="Not yours"
      showNextIndicator
      disabled
    />
  </>
);
