namespace Cangming.Game.UI;

/// <summary>A text whose links work.</summary>
public class LinkText : RichText
{
    public LinkText() => LinkClicked += TextLinks.Open;
}
