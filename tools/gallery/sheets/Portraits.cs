/*
 * Lays out forty random faces in portrait frames, in two halves of twenty with rising scores.
 */
using Avalonia.Media;
using Cangming.Game.UI;

namespace Cangming.Gallery.Sheets;

/// <summary>Forty faces as chance puts them together, women above men, the plain ones first.</summary>
sealed class Portraits : UserControl, ISheet
{
    public Portraits()
    {
        const int Women = 2, Men = 1;
        var faces = new WrapPanel { Margin = new Thickness(16), ItemSpacing = 12, LineSpacing = 12 };
        for (var i = 0; i < 40; i++)
        {
            var face = new ActorAvatarImage { Width = 112, Height = 140 };
            // The score goes from 0 to 114 in steps of 6 and starts again at index 20, where the
            // sex changes.
            face.Show(FaceDataHelper.RandomFaceValue(i % 20 * 6, i < 20 ? Women : Men));
            // The frame comes after the face, so it is drawn over it.
            faces.Children.Add(new Panel { Children = { face, new Frame { Kind = "portrait" } } });
        }

        (Background, Content) = (new SolidColorBrush(Color.Parse("#F3EAD2")), faces);
    }
}
