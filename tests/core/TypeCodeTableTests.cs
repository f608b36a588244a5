/*
 * Checks that TypeCodeTable refuses zero, a second code for a name and a second name for a code. A
 * new table already holds built-in types, such as Result with code 3.
 */
using tovu.CoreModule;

namespace Core.Tests;

public class TypeCodeTableTests
{
    [Fact]
    public void Each_name_and_each_code_is_given_once()
    {
        using var log = new LogCapture();
        var table = new TypeCodeTable();

        Assert.False(table.AddType("A", 0));
        Assert.True(table.AddType("A", 7));
        Assert.False(table.AddType("A", 7));
        Assert.False(table.AddType("A", 8));
        Assert.False(table.AddType("B", 7));
        Assert.False(table.AddType<Result>(9));
        Assert.True(table.AddType<TypeCodeTableTests>(9));
        // Five refusals leave four messages: repeating the same pair, A with 7, is refused
        // silently.
        Assert.Equal(
            [
                "typeCode must not be zero!", "[A]duplicate add![8,7]", "[B,A] typeCode conflit!",
                "[tovu.CoreModule.Result]duplicate add![9,3]",
            ],
            log.Errors);
        Assert.StartsWith("{\r\n\t00007 : A,\r\n\t00009 : Core.Tests.TypeCodeTableTests,\r\n\t00004 : tovu.CoreModule.HandShake,\r\n", table.ToString());
    }
}
