/*
 * Fills a view declared in markup with a random face, the water picture and a table of values,
 * once InitializeComponent has made the controls that it writes to.
 */
namespace Cangming.Gallery.Sheets;

/// <summary>A whole view over the sea: whether everything goes together.</summary>
sealed partial class Person : UserControl, ISheet
{
    public Person()
    {
        InitializeComponent();
        Face.Show(FaceDataHelper.RandomFaceValue(faceScore: 110, sex: 2));
        Water.Sprite = SpriteAtlasMgr.InitInstance().GetSprite("sea", "sea");
        string[] names = ["生命", "12,480", "法力", "8,320", "攻击", "1,906", "防御", "1,140", "身法", "388", "神识", "512"];
        // Names and values take turns, so the array must have an even length; an odd one would
        // leave the last pair without its value and throw.
        foreach (var pair in names.Chunk(2))
        {
            var name = new TextBlock { Text = pair[0], Classes = { "faint" } };
            var value = new TextBlock { Text = pair[1], Classes = { "number" } };
            Values.Children.Add(new Border { Classes = { "entry" }, Child = new DockPanel { Children = { name, value } } });
        }
    }
}
