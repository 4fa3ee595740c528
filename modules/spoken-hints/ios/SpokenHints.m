#import <React/RCTLocalizationProvider.h>

/// React Native has these in English only. Its texts are the keys.
@interface SpokenHints : NSObject
@end

@implementation SpokenHints

+ (void)load
{
  setLocalizationLanguagePack(@{
    @"Link %ld of %ld." : @"Link %ld de %ld.",
    @"One link found, swipe to move to the link." : @"Há um link. Deslize para chegar a ele.",
    @"%ld links found, swipe to move to the first link." : @"Há %ld links. Deslize para chegar ao primeiro.",
  });
}

@end
