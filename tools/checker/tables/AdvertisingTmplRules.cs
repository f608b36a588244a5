/*
 * Checks each advert's event type against EventTmpl, then the one column that its id calls for.
 * Ids without a case have no demand of their own.
 */
namespace Cangming.Checker.Tables;

static class AdvertisingTmplRules
{
    public static void Check(Content content)
    {
        foreach (var advert in content.Rows<AdvertisingTmpl>())
        {
            // 0 means no event and passes here, but advert 2 still needs 216 below. A wrong number
            // there that no event has gets both reports.
            if (advert.trigEventType != 0 && !content.HasValue<EventTmpl>(nameof(EventTmpl.trigType), advert.trigEventType))
            {
                content.Report(advert, nameof(advert.trigEventType), "must be the trigType of some row of EventTmpl, or nothing happens");
            }
            // What the game offers the player for each advert is fixed.
            switch (advert.id)
            {
                // The condition belongs to the case, so an advert whose value is right matches no
                // case and passes without a report.
                case 1 when advert.refreshShop < 1:
                    content.Report(advert, nameof(advert.refreshShop), "must be at least 1: the shop offers this advert for a refresh");
                    break;
                case 2 when advert.trigEventType != 216:
                    content.Report(advert, nameof(advert.trigEventType), "must be 216: this advert brings new disciples");
                    break;
                case 3 when advert.addAccelerationTime != 3600:
                    content.Report(advert, nameof(advert.addAccelerationTime), "must be 3600: the game promises one hour");
                    break;
                case 5 when advert.isAddBuff != 1:
                    content.Report(advert, nameof(advert.isAddBuff), "must be 1: this advert gives an actor a boost");
                    break;
            }
        }
    }
}
