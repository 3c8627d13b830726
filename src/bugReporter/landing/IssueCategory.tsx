import {memo} from 'react';

import {ListItem, RadioButton} from '../../uikit';
import {categoryTitles, type IssueType} from '../form/issueTypes';

interface IssueCategoryProps {
  type: IssueType;
  selectedCategory: IssueType;
  setSelectedCategory: (type: IssueType) => void;
  hideDivider?: boolean;
}

export const IssueCategory = memo(function IssueCategory({
  type,
  selectedCategory,
  setSelectedCategory,
  hideDivider,
}: IssueCategoryProps) {
  const isSelected = type === selectedCategory;
  const select = () => setSelectedCategory(type);
  return (
    <ListItem
      accessibilityRole="radio"
      aria-checked={isSelected}
      title={categoryTitles[type]}
      hideDivider={hideDivider}
      onPress={select}
      right={
        // Hidden from screen readers and keyboards, because the whole row acts as the radio button.
        <RadioButton
          value={isSelected}
          onValueChange={isOn => isOn && select()}
          aria-hidden
          importantForAccessibility="no"
          tabIndex={-1}
        />
      }
    />
  );
});
