namespace Cangming.World.Tests;

public sealed class VariableTests : IDisposable
{
    private readonly GVarContext vars;

    public VariableTests()
    {
        TestWorld.LoadTables();
        VarTmpl.AddConfigsByJson("""{"data":[{"name":"n","varType":1},{"name":"s","varType":2},{"name":"l","varType":3}]}""");
        vars = TestWorld.Create().varContext;
    }

    public void Dispose() => TestWorld.LoadTables();

    [Theory]
    [InlineData("n=3;n+=2", "n", "5")]
    [InlineData("n=3;n-=5", "n", "-2")]
    [InlineData("n=7;s=VAR_n", "s", "7")]
    [InlineData("l=[a,b];l+=a", "l", "[a,b,a]")]
    [InlineData("l=[a,b,a];l-=a", "l", "[b,a]")]
    [InlineData("l=[a];l=x", "l", "[a]")]
    [InlineData("new=[p,q]", "new", "[p,q]")]
    [InlineData("new=abc;new=", "new", "0")]
    public void Assignments(string text, string name, string value)
    {
        Assert.Null(vars.SetVars(text));
        Assert.Equal(value, vars.GetVar(name)!.ValueString);
    }

    [Theory]
    [InlineData("n=1;")]        // the piece after the last sign is empty
    [InlineData("n=-5")]
    [InlineData("n=x")]
    [InlineData("s+=x")]
    [InlineData("new=abc;new+=1")]
    public void Wrong_assignments_answer_with_an_error(string text) => Assert.NotNull(vars.SetVars(text));

    [Theory]
    [InlineData("", true)]
    [InlineData("n>=5", true)]
    [InlineData("n<5", false)]
    [InlineData("s>a&&s<c", true)]
    [InlineData("l>a&&l<c", true)]
    [InlineData("unknown==0", false)]
    [InlineData("n==1||s==x&&l>a", true)]       // the first join counts for all
    [InlineData("n==5&&s==x||l>a", false)]
    public void Conditions(string text, bool holds)
    {
        Assert.Null(vars.SetVars("n=5;s=b;l=[a,b]"));
        Assert.Equal(holds, vars.MatchVarsCondition(text));
    }
}
