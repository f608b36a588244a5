/*
 * Keeps the list of flying numbers and draws them as one mesh. The public Add methods check the
 * look, split the number into digits and pass both to Add, which fills a pooled BattleNumDraw and
 * appends it to drawList. On each FrameClock.Update, OnFrame moves the rows on, returns spent ones
 * to the pool and asks for a redraw, in which OnPopulateMesh writes the quads. Attaching to the
 * visual tree subscribes to that clock and detaching ends it.
 */
using Avalonia;
using Avalonia.Controls;

namespace Cangming.Game.Display;

/// <summary>The numbers and hints that fly up over the fighters, all in one mesh. They keep to real time at every speed.</summary>
public sealed partial class BattleNumManager : MeshImage
{
    private const int MostNumbers = 1024;
    private const int Digits = 10;

    /// <summary>
    /// Scratch list shared by the public Add methods: each call overwrites it, and Add has finished
    /// with it before returning.
    /// </summary>
    private readonly List<int> numCache = new(BattleNumDraw.MAX_DRAW_COUNT);
    private TopLevel? canvas;
    private Texture? texture;

    public static BattleNumManager? Instance { get; private set; }

    /// <summary>In the order in which they came, the last above all others.</summary>
    public List<BattleNumDraw> drawList { get; } = new(64);

    protected override Texture? MainTexture => texture;

    /// <summary>The digits of the absolute value, the lowest first; none for 0.</summary>
    public static List<int> SplitNumber(int number, List<int>? outlist)
    {
        outlist ??= new List<int>(Digits);
        outlist.Clear();
        // The cast to long comes first because Math.Abs throws for int.MinValue. 305 gives 5, 0,
        // 3.
        for (var rest = Math.Abs((long)number); rest > 0; rest /= 10)
        {
            outlist.Add((int)(rest % 10));
        }

        return outlist;
    }

    /// <summary>The place is the layer's own here, from its lower left corner.</summary>
    public void AddNumber(BattleNumberConfig? numConfig, int number, Point screenPosition)
    {
        // Ten sprites are required because Add uses each digit as an index.
        if (numConfig is { motion: { } motion, sprites.Length: >= Digits })
        {
            Add(null, SplitNumber(number, numCache), numConfig.sprites, numConfig.numFontSpace, screenPosition, motion);
        }
        else
        {
            Log.Error("BattleNumberConfig 没有正确设置");
        }
    }

    /// <inheritdoc cref="AddNumber"/>
    public void AddExpNumber(int number, Point screenPosition)
    {
        if (expNumberConfig is { motion: { } motion, numSprites.Length: >= Digits } config)
        {
            Add(config.expSprite, SplitNumber(number, numCache), config.numSprites, config.numFontSpace, screenPosition, motion);
        }
        else
        {
            Log.Error("exNumberConfig 没有正确设置");
        }
    }

    /// <inheritdoc cref="AddNumber"/>
    public void AddHint(Sprite? sprite, Point screenPosition)
    {
        if (sprite is not null)
        {
            // Splitting 0 empties numCache, so the loop in Add never reads the empty sprite array
            // and the hint stands alone.
            Add(sprite, SplitNumber(0, numCache), [], 0, screenPosition, hintMotion);
        }
    }

    public void Clear()
    {
        drawList.Clear();
        InvalidateVisual();
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        FrameClock.Update += OnFrame;
        // A second layer gets no canvas, so its Show methods find no place and add nothing.
        if (Instance is not null)
        {
            Log.Error("BattleNumManager is SingleInstance!");
            return;
        }

        canvas = TopLevel.GetTopLevel(this);
        // One mesh has one texture, so the sprites of all looks must lie on the same sheet as this
        // one.
        texture = enemyTakedDamageConfig?.sprites.FirstOrDefault()?.Texture;
        Instance = this;
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        FrameClock.Update -= OnFrame;
        canvas = null;
        // A second layer that leaves must not clear the first one's Instance.
        if (Instance == this)
        {
            Instance = null;
        }
    }

    protected override void OnPopulateMesh(VertexList vertices)
    {
        foreach (var draw in drawList)
        {
            draw.OnDraw(vertices, default);
        }
    }

    private void Add(Sprite? leader, List<int> digits, Sprite?[] sprites, double fontSpace, Point position, BattleNumMotion motion)
    {
        if (drawList.Count > MostNumbers)
        {
            return;
        }

        var draw = BattleNumDraw.Pool.Aquire();
        if (leader is not null)
        {
            draw.PushDraw(leader, 0);
        }

        // SplitNumber puts the lowest digit first, so this walks back to set the highest at the
        // left. A leader and ten digits just fill the 11 places.
        for (var i = digits.Count - 1; i >= 0; i--)
        {
            if (sprites[digits[i]] is { } sprite && !draw.PushDraw(sprite, fontSpace))
            {
                break;
            }
        }

        draw.Init(position, motion);
        drawList.Add(draw);
        InvalidateVisual();
    }

    private void OnFrame()
    {
        if (drawList.Count == 0)
        {
            return;
        }

        // Runs backwards so that RemoveAt shifts just the rows already visited.
        for (var i = drawList.Count - 1; i >= 0; i--)
        {
            if (drawList[i].DoUpdate(FrameClock.Now))
            {
                BattleNumDraw.Pool.Recycle(drawList[i]);
                drawList.RemoveAt(i);
            }
        }

        // Also needed when the last row has gone, to take it off the screen.
        InvalidateVisual();
    }
}
